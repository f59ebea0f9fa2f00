// Actions that signing out waits for: any one of them lets it go on.

export class SignOutRegistry {
  private actions: string[] = [];

  register(actionType: string): void {
    if (actionType && !this.actions.includes(actionType)) this.actions.push(actionType);
  }

  getActions(): readonly string[] {
    return this.actions;
  }

  isEmpty(): boolean {
    return this.actions.length === 0;
  }

  /** Cleared at a restart: a feature that the next configuration leaves out would never send its action. */
  clearAll(): void {
    this.actions = [];
  }
}
