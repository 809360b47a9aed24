/** Six hexadecimal digits after a "#". */
function toChannels(hex: string): [red: number, green: number, blue: number] {
  const value = Number.parseInt(hex.slice(1, 7), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
}

function withAlpha(hex: string, alpha: number): string {
  return `rgba(${toChannels(hex).join(', ')}, ${alpha})`;
}

/** What a view of this colour shows when it has this opacity. Takes the palette's translucent colours too. */
function fade(color: string, opacity: number): string {
  if (color.startsWith('#')) return withAlpha(color, opacity);
  return color.replace(/[\d.]+\)$/, (alpha) => `${Number.parseFloat(alpha) * opacity})`);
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

/** The first colour laid over the second, with this opacity. */
function blend(hex: string, alpha: number, ground: string): string {
  const below = toChannels(ground);
  const channels = toChannels(hex).map((channel, index) =>
    Math.round(channel * alpha + below[index]! * (1 - alpha)),
  );
  return `#${channels.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}

function luminance(hex: string): number {
  const [red, green, blue] = toChannels(hex).map((channel) => {
    const value = channel / 255;
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  }) as [number, number, number];
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** By perceived brightness: white text suits it better than black. */
function isDark(hex: string): boolean {
  const [red, green, blue] = toChannels(hex);
  return (299 * red + 587 * green + 114 * blue) / 1000 < 128;
}

/** The contrast ratio, from 1 to 21. */
function contrast(one: string, other: string): number {
  const [a, b] = [luminance(one) + 0.05, luminance(other) + 0.05];
  return Math.max(a, b) / Math.min(a, b);
}

/** A text colour below 3 : 1 is darkened in its own hue (on a dark ground lightened) until it has 4.5 : 1. */
function readableOn(hex: string, ground: string): string {
  if (contrast(hex, ground) >= 3) return hex;
  const end = luminance(ground) > 0.18 ? '#000000' : '#FFFFFF';
  for (let share = 0.05; share < 1; share += 0.05) {
    const color = blend(end, share, hex);
    if (contrast(color, ground) >= 4.5) return color;
  }
  return end;
}

export const ColorTools = { withAlpha, fade, blend, isDark, contrast, readableOn, rotateHue };
