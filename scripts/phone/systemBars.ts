// The status bar and the three buttons, which Android draws over the application.
import type { SKRSContext2D } from '@napi-rs/canvas';
import type { Facts } from './native/facts';

/**
 * Paints over what is there, and leaves its transform, colours and alpha set on the canvas.
 */
export function paintSystemBars(
  canvas: SKRSContext2D,
  { width, height, insets, isDark, scale }: Facts,
  hasLightStatusBar: boolean,
): void {
  // Replaces any earlier transform, so all that follows is in the units of the facts, not in
  // pixels.
  canvas.setTransform(scale, 0, 0, scale, 0, 0);
  canvas.fillStyle = hasLightStatusBar ? '#fff' : '#000';
  canvas.globalAlpha = 0.6;
  canvas.lineWidth = 2;
  if (insets.top > 0) {
    canvas.font = '13px Roboto500';
    canvas.fillText('10:30', 16, insets.top / 2 + 5);
    canvas.beginPath();
    canvas.arc(width / 2, insets.top / 2, Math.min(9, insets.top / 3), 0, 2 * Math.PI);
    canvas.fill();
    canvas.fillRect(width - 30, insets.top / 2 - 5, 14, 9);
  }
  // Without an inset there is no bar to paint.
  if (insets.bottom === 0) return;
  canvas.fillStyle = isDark ? '#fff' : '#000';
  canvas.strokeStyle = canvas.fillStyle;
  canvas.globalAlpha = 0.15;
  canvas.fillRect(0, height - insets.bottom, width, insets.bottom);
  canvas.globalAlpha = 0.6;
  const middle = height - insets.bottom / 2;
  // A low bar gets a single handle, 108 wide. With `smallPhone` the inset is 48, so the strip runs
  // from 688 to 736 and three buttons are drawn around 712.
  if (insets.bottom < 40) {
    canvas.fillRect(width / 2 - 54, middle - 2, 108, 4);
    return;
  }
  canvas.beginPath();
  canvas.moveTo(width / 4 + 6, middle - 8);
  canvas.lineTo(width / 4 - 8, middle);
  canvas.lineTo(width / 4 + 6, middle + 8);
  canvas.closePath();
  canvas.stroke();
  canvas.beginPath();
  canvas.arc(width / 2, middle, 8, 0, 2 * Math.PI);
  canvas.stroke();
  canvas.strokeRect((width * 3) / 4 - 7, middle - 7, 14, 14);
}
