import type { textFieldStyles as phone } from '#/form/fields/textFieldStyles';

/** A browser draws a ring around the field, and does not make it higher, unless told. */
const css = { field: { outlineStyle: 'none' }, multiline: { fieldSizing: 'content' } };

export const textFieldStyles = css as typeof phone;
