/** What a `tx` property can ask for. `{{name}}` is filled from `txOptions`. */
export const translations = new Map([
  ['common.back', 'Back'],
  ['common.cancel', 'Cancel'],
  ['common.ok', 'Okay'],
  ['common.step', 'Step {{step}} of {{total}}'],
]);
