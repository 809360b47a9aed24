/**
 * Keeps the application's name and display name, which are the same text.
 */
export const AppConfig = { name: 'norvik', displayName: 'norvik' };
