using Pitchvane.Desktop;

return Start.Run(args);
