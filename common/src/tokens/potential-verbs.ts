/** The verb that can be done: 乗る for 乗れる, のる for のれる. Null for a text that ends otherwise. */
export function baseOfPotential(text: string): string | null {
  const [, stem = '', ending = ''] = /^(.+)([えけげせてねべめれ])る$/.exec(text) ?? [];
  const base = 'うくぐすつぬぶむる'['えけげせてねべめれ'.indexOf(ending)];
  return stem !== '' && base ? `${stem}${base}` : null;
}
