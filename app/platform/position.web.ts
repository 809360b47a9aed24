/*
 * Takes the position from the panel, whose value counts only when it is an object. Without one,
 * `get` fails and `watch` skips the change.
 */
import { panel } from '#/platform/panel.web';
import type { PositionFacility } from '#/platform/position';

function read() {
  const position = panel.get('position');
  return typeof position === 'object' ? position : undefined;
}

export const position: PositionFacility = {
  async get() {
    const reading = read();
    if (!reading) throw new Error('The panel gives no position');
    return reading;
  },
  watch(onPosition) {
    return panel.subscribe('position', () => {
      const reading = read();
      if (reading) onPosition(reading);
    });
  },
};
