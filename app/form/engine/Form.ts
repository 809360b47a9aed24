import { Nork__Form_AttachmentPicker } from '#/form/attachments/Nork__Form_AttachmentPicker';
import { FormEngine } from '#/form/engine/FormEngine';
import { Validation, type ValidationResult } from '#/form/engine/Validation';
import { Nork__Form_SelectField } from '#/form/fields/Nork__Form_SelectField';
import { Nork__Form_DateTimeField } from '#/form/time/Nork__Form_DateTimeField';
import { Nork__Form_DateTimePickerRow } from '#/form/time/Nork__Form_DateTimePickerRow';

/** The words that a row shows under itself: `error={Form.getError(form.nameResult)}`. */
function getError(result: ValidationResult<unknown> | undefined): string | undefined {
  return result && !result.ok ? result.message : undefined;
}

/** What forms are made of. For features; the form kit's own files import each other directly. */
export const Form = {
  Make: FormEngine.Make,
  getError,
  Validation,
  AttachmentPicker: Nork__Form_AttachmentPicker,
  DateTimeField: Nork__Form_DateTimeField,
  DateTimePickerRow: Nork__Form_DateTimePickerRow,
  SelectField: Nork__Form_SelectField,
};
