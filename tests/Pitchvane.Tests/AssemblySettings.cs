// One world at a time: the game's managers are static.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
