/** How a step of the set-up was opened. Whether a change is saved or staged, the pass says as the server has it. */
export enum PassEditType {
  /** One after the other: each saves, and leads to the next. */
  Setup = 0,
  /** For one change of a pass that is not on sale. */
  Edit = 1,
  /** For one change of a pass on sale, whose host then confirms all of them. */
  Manage = 2,
}

/** How a step is left. */
export enum PassSaveMode {
  Next = 0,
  Exit = 1,
}

const BUTTON_TEXTS = {
  [PassEditType.Setup]: 'Next',
  [PassEditType.Edit]: 'Save',
  [PassEditType.Manage]: 'Update',
};

export const mainCTATextForEditType = (editType: PassEditType): string | undefined => BUTTON_TEXTS[editType];

export const passConfigStepTitleForEditType = (editType: PassEditType) =>
  editType === PassEditType.Manage ? 'Edit Pass' : undefined;
