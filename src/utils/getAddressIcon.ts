const icons = new Map([
  ['HOME', 'house'],
  ['WORK', 'briefcase'],
  ['OTHER', 'location-dot'],
]);

/** The icon font's name for a type of address. */
export const getAddressIcon = (type?: string | null) => icons.get(type ?? '');
