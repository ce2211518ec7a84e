Console.WriteLine("Pitchvane");
