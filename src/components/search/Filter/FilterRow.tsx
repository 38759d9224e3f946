/*
 * Draws one filter: a translated heading, then a price slider or a carousel of options to tap,
 * depending on the group's type. It keeps no state: the current selection comes in, and each
 * change sends the filter's complete new selection to the parent. The slider's two ends travel as
 * a list of two options, so both kinds of filter share one format.
 */
import { Carousel } from '@/components/Carousel/Carousel';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Tag } from '@/components/Tag/Tag';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { keyFromData, translate } from '@/translations';
import { selectionAfterTap, FilterType, includesOption, listOf, type FilterGroup, type FilterOption } from './filters';
import { PriceSlider, type Range } from './PriceSlider';

interface FilterRowProps {
  /** The filter's key. */
  title: string;
  group: FilterGroup;
  /**
   * For a slider, the low value and then the high one.
   */
  selection: FilterOption[];
  onChange: (selection: FilterOption[]) => void;
}

/**
 * Reads the first two options as numbers, with 0 for a missing one: values "5" and "20" give [5,
 * 20], and an empty list gives [0, 0].
 */
const rangeOf = ([low, high]: FilterOption[]): Range => [Number(low?.value ?? 0), Number(high?.value ?? 0)];

/**
 * The slider's limits come from the group's default and its handles from the selection. On a
 * change, [5, 20] becomes two options with only a value each.
 */
export function FilterRow(props: FilterRowProps) {
  const { title, group, selection, onChange } = props;
  // The key is built from the filter's own key, so a new filter needs a title in the translations.
  const heading = translate(keyFromData(`component.filter.${title}.title`));
  return (
    <Container role={group.type === FilterType.SINGLE_CHOICE ? 'radiogroup' : 'group'} aria-label={heading} gap="t2">
      <Text raw role="heading" px="t5" fontSize="lg" fontWeight="600">
        {heading}
      </Text>
      {group.type === FilterType.SLIDER ? (
        <PriceSlider
          bounds={rangeOf(listOf(group.default))}
          range={rangeOf(selection)}
          onChange={(range) => onChange(range.map((value) => ({ value })))}
        />
      ) : (
        <Options {...props} />
      )}
      <Separator mx="t5" mt="t2" />
    </Container>
  );
}

function Options({ title, group: { type, options, raw }, selection, onChange }: FilterRowProps) {
  // Raw values are shown as they are. Others become a lower-case key: value "NEW" in filter "sort"
  // looks up component.filter.sort.options.new.
  const labelOf = ({ value }: FilterOption) =>
    raw ? String(value) : translate(keyFromData(`component.filter.${title}.options.${String(value).toLowerCase()}`));

  // The carousel's current item is the first selected option, even if several are selected.
  // Without a match the index is -1.
  return (
    <Carousel
      data={options}
      keyExtractor={({ id, value }) => id ?? String(value)}
      paddingHorizontal="t5"
      currentIndex={options.findIndex((option) => includesOption(selection.slice(0, 1), option))}
      renderItem={(option) => {
        // Sets both the look and the checked state, so they can't disagree. What a tap does to the
        // selection depends on the group's type.
        const isSelected = includesOption(selection, option);
        return (
          <Touchable
            accessibilityRole={type === FilterType.SINGLE_CHOICE ? 'radio' : 'checkbox'}
            accessibilityLabel={labelOf(option)}
            aria-checked={isSelected}
            py="t3/2"
            onPress={() => onChange(selectionAfterTap(type, selection, option))}
          >
            <Tag variant={isSelected ? 'secondary' : 'default'} px="t3">
              {labelOf(option)}
            </Tag>
          </Touchable>
        );
      }}
    />
  );
}
