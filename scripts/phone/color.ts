/** React Native hands colours over as 0xAARRGGBB, in a number with a sign. */
export function colorOf(value: unknown): string | undefined {
  if (typeof value === 'string') return value;
  if (typeof value !== 'number') return undefined;
  const bits = value >>> 0;
  const [alpha, red, green, blue] = [24, 16, 8, 0].map((shift) => (bits >>> shift) & 255);
  return `rgba(${red}, ${green}, ${blue}, ${alpha! / 255})`;
}
