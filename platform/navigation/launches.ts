// On phones the host itself is mounted anew when the app is opened again. Nothing else has to tell of it.

export function onPlayedLaunch(_relaunch: () => void, _reset: () => void): void {}
