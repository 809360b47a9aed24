/** To be called when a drag begins: its end must not press what lies under it. A finger's never does. */
export function ignoreClickAfterDrag() {}
