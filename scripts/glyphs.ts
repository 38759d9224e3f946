import { readFileSync, writeFileSync } from 'node:fs';
import codes from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome6Free.json';
import names from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome6Free_meta.json';

const file = 'src/components/AwesomeIcon/glyphs.generated.json';

/**
 * Returns the icon fonts' name tables in less than half their size: one string for each combination of sets, which
 * lists every glyph as "|", the character and its names.
 */
function table() {
  const namesOf = new Map<number, string[]>();
  for (const [name, code] of Object.entries(codes).sort()) namesOf.set(code, [...(namesOf.get(code) ?? []), name]);

  const groups: Record<string, string> = {};
  for (const [code, all] of namesOf) {
    // The lists hold current names only; an old name has the same code as its successor.
    const sets = (['solid', 'regular', 'brands'] as const).filter((set) =>
      all.some((name) => names[set].includes(name)),
    );
    if (sets.length)
      groups[sets.join()] = `${groups[sets.join()] ?? ''}|${String.fromCodePoint(code)} ${all.join(' ')} `;
  }
  return `${JSON.stringify(groups, null, 2)}\n`;
}

if (!process.argv.includes('--check')) writeFileSync(file, table());
else if (readFileSync(file, 'utf8') !== table()) throw new Error(`${file} is stale: run npm run generate.`);
