using Pitchvane.Lab;

return Workbench.Run(args);
