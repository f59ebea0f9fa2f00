// Whether the app covers itself in the background, so that the system's pictures of it show nothing.
// The feature `privacy-snapshot` turns it on, and nothing turns it off again.

export let enableSecurityScreen = false;

export function turnOnSecurityScreen(): void {
  enableSecurityScreen = true;
}
