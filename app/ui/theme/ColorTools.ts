/** Six hexadecimal digits after a "#". */
function toChannels(hex: string): [red: number, green: number, blue: number] {
  const value = Number.parseInt(hex.slice(1, 7), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
}

function withAlpha(hex: string, alpha: number): string {
  return `rgba(${toChannels(hex).join(', ')}, ${alpha})`;
}

/** Saturation and lightness stay. */
function rotateHue(hex: string, degrees: number): string {
  const [red, green, blue] = toChannels(hex).map((channel) => channel / 255) as [number, number, number];
  const max = Math.max(red, green, blue);
  const min = Math.min(red, green, blue);
  const range = max - min;
  if (range === 0) return hex;

  const lightness = (max + min) / 2;
  const saturation = range / (1 - Math.abs(2 * lightness - 1));
  const sextant =
    max === red
      ? (green - blue) / range
      : max === green
        ? (blue - red) / range + 2
        : (red - green) / range + 4;
  const hue = (((sextant * 60 + degrees) % 360) + 360) % 360;

  const amplitude = saturation * Math.min(lightness, 1 - lightness);
  const channels = [0, 8, 4].map((offset) => {
    const position = (offset + hue / 30) % 12;
    const value = lightness - amplitude * Math.max(-1, Math.min(position - 3, 9 - position, 1));
    return Math.round(value * 255)
      .toString(16)
      .padStart(2, '0');
  });
  return `#${channels.join('')}`;
}

export const ColorTools = { withAlpha, rotateHue };
