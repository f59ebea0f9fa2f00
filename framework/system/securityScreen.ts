// iOS: decides if the app covers itself in the background, so that the app switcher shows no data. The feature
// `privacy-snapshot` turns this on, and nothing turns it off.

export let enableSecurityScreen = false;

export function turnOnSecurityScreen(): void {
  enableSecurityScreen = true;
}
