import { byCharacterCode } from '@/utils/byCharacterCode';
import { municipalities } from './municipalities.generated';

interface City {
  /** Its IBGE code. */
  value: number;
  label: string;
}

interface State {
  /** The position of its first city among all cities, counted from 1. Only the state picker uses it. */
  value: number;
  /** Its two-letter code. */
  label: string;
  cities: City[];
}

function readStates() {
  const states: State[] = [];
  let position = 1;
  for (const [code, label, cityList] of municipalities) {
    const cities = cityList
      .split('|')
      .map((city) => ({ value: Number(code + city.slice(0, 5)), label: city.slice(5) }));
    states.push({ value: position, label, cities });
    position += cities.length;
  }
  return states.sort((a, b) => byCharacterCode(a.label, b.label));
}

export const statesWithCities = readStates();

export const findByValue = <Entry extends City>(entries: readonly Entry[], value = '') =>
  entries.find((entry) => String(entry.value) === value);

/** Returns the cities of a state, sorted by name regardless of accents. */
export const citiesOf = (state?: string) =>
  (findByValue(statesWithCities, state)?.cities ?? [])
    .map((city) => ({ city, plain: city.label.normalize('NFD').replace(/[\u0300-\u036f]/g, '') }))
    .sort((a, b) => byCharacterCode(a.plain, b.plain))
    .map(({ city }) => city);
