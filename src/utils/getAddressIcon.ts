const icons = new Map([
  ['HOME', 'house'],
  ['WORK', 'briefcase'],
  ['OTHER', 'location-dot'],
]);

/** Returns the name of the icon for a type of address. */
export const getAddressIcon = (type?: string | null) => icons.get(type ?? '');
