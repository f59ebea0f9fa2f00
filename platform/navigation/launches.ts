// Phones mount the host again when the customer opens the app again, so there is nothing to simulate.

export function onSimulatedLaunch(_relaunch: () => void, _reset: () => void): void {}
