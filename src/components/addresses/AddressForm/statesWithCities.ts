import { byCharacterCode } from '@/utils/byCharacterCode';
import { municipalities } from './municipalities.generated';

interface City {
  /** Its IBGE code. */
  value: number;
  label: string;
}

interface State {
  /** The position of its first city among all, counted from 1. Only used inside the form. */
  value: number;
  /** Its two-letter code. */
  label: string;
  cities: City[];
}

function readStates() {
  const states: State[] = [];
  let position = 1;
  for (const [code, label, text] of municipalities) {
    const cities = text.split('|').map((city) => ({ value: Number(code + city.slice(0, 5)), label: city.slice(5) }));
    states.push({ value: position, label, cities });
    position += cities.length;
  }
  return states.sort((a, b) => byCharacterCode(a.label, b.label));
}

export const statesWithCities = readStates();

export const entryOf = <Entry extends City>(entries: readonly Entry[], value = '') =>
  entries.find((entry) => String(entry.value) === value);

/** The cities of a state, sorted by name regardless of accents. */
export const citiesOf = (state?: string) =>
  (entryOf(statesWithCities, state)?.cities ?? [])
    .map((city) => ({ city, plain: city.label.normalize('NFD').replace(/[\u0300-\u036f]/g, '') }))
    .sort((a, b) => byCharacterCode(a.plain, b.plain))
    .map(({ city }) => city);
