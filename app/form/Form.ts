import { FormEngine } from '#/form/FormEngine';
import { Validation, type ValidationResult } from '#/form/Validation';

/** The words that a row shows under itself: `error={Form.getError(form.nameResult)}`. */
function getError(result: ValidationResult<unknown> | undefined): string | undefined {
  return result && !result.ok ? result.message : undefined;
}

/** What forms are made of. For features; the form kit's own files import each other directly. */
export const Form = { Make: FormEngine.Make, getError, Validation };
