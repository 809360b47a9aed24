import { expect, type Page } from '@playwright/test';
import { swipe } from './phone';

/** Drags the thumb of the check-in's slide to its other end, once there is a proof. */
export async function slide(app: Page, name: string): Promise<void> {
  const control = app.getByRole('switch', { name });
  await expect(control).toBeEnabled();
  await swipe(control.locator('svg'), name === 'Slide to clock out' ? 'left' : 'right', 190);
}
