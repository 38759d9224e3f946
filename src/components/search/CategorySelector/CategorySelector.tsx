import { hideKeyboard } from '@/components/BottomSheet/hideKeyboard';
import { Carousel } from '@/components/Carousel/Carousel';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Invisible } from '@/components/Invisible/Invisible';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useTheme } from '@/theme';
import { translate } from '@/translations';

export interface Category {
  id: string;
  /**
   * Null is shown as an empty name.
   */
  name: string | null;
  slug?: string | null;
  /**
   * Missing, null or empty means no row of chips. Only one level is shown: children of children
   * are ignored.
   */
  children?: readonly Category[] | null;
}

export interface CategorySelectorProps {
  categories: readonly Category[];
  /** While there are no categories yet, the selector keeps their space. */
  isLoading?: boolean;
  /** The selected category. The screen holds it: the selector has no state of its own. */
  categoryId?: string | null;
  /**
   * Looked up among the selected tab's children; without a match, the "all" chip is selected.
   */
  subCategoryId?: string | null;
  /** Level 0 is a tab, even if it's selected by its "all" chip; level 1 is a chip. The "all" tab has no id. */
  onChangeSelection: (id: string | null, level: 0 | 1) => void;
  /** Puts an "all" tab first. */
  showMainAll?: boolean;
  /** The style of the selected chip. */
  style?: Variant;
  mb?: ContainerProps['mb'];
}

type Variant = 'primary' | 'secondary' | 'default';

/**
 * Stands for "all" inside this module only; callers get null or the tab's id instead. Ids of
 * categories must differ from it, because tabs and chips are found by id.
 */
const DEFAULT_ALL = 'all';
const keyOf = ({ id }: Category) => id;

/** Stands in for categories that are still loading. */
const unknown = { id: 'unknown', name: '…', children: [{ id: 'unknown', name: '…' }] };

/** Categories as tabs, and below them the selected one's sub-categories as chips. */
export function CategorySelector({ isLoading = false, ...props }: CategorySelectorProps) {
  // Once there are categories they are shown, even if `isLoading` is still set.
  if (props.categories.length) return <Categories {...props} />;
  if (!isLoading) return null;
  return (
    <Invisible>
      <Categories {...props} categories={[unknown]} categoryId={props.showMainAll ? null : unknown.id} />
    </Invisible>
  );
}

function Categories({
  categories,
  categoryId,
  subCategoryId,
  onChangeSelection,
  showMainAll = false,
  style = 'secondary',
  mb,
}: Omit<CategorySelectorProps, 'isLoading'>) {
  // One object leads both rows, so the handlers below can recognise it by identity.
  const all: Category = { id: DEFAULT_ALL, name: translate('component.category_selector.default_all') };
  const tabs = showMainAll ? [all, ...categories] : categories;
  // A missing id looks for the "all" tab. Without `showMainAll` there is none, so no tab is
  // selected and no chips appear.
  const tab = tabs.find(({ id }) => id === (categoryId ?? DEFAULT_ALL));
  // A tab with children "juices" and "waters" gives three chips: all, juices, waters. The "all"
  // tab has no children and so gives none.
  const chips = tab?.children?.length ? [all, ...tab.children] : [];
  const chip = chips.find(({ id }) => id === subCategoryId) ?? all;
  // Every tap on a tab or chip goes through here.
  const choose = (id: string | null, level: 0 | 1) => {
    // A search field's keyboard would keep covering the results.
    hideKeyboard();
    onChangeSelection(id, level);
  };

  // The chips are keyed by their tab, so another tab mounts a new carousel instead of keeping the
  // old one's state. Their "all" chip reports the tab's id at level 0, just like a tap on the tab
  // itself, which is how a parent learns to drop the sub-category.
  return (
    <Container mb={mb}>
      <Container role="tablist" borderBottomWidth={1} borderColor="gray.200">
        <Carousel
          data={tabs}
          keyExtractor={keyOf}
          paddingHorizontal="t4"
          currentIndex={tab && tabs.indexOf(tab)}
          renderItem={(each) => (
            <Tab
              name={each.name ?? ''}
              isSelected={each === tab}
              onPress={() => choose(each === all ? null : each.id, 0)}
            />
          )}
        />
      </Container>
      {tab && chips.length > 0 && (
        <Container key={tab.id} role="radiogroup" aria-label={tab.name ?? undefined} mt="t1">
          <Carousel
            data={chips}
            keyExtractor={keyOf}
            paddingHorizontal="t4"
            currentIndex={chips.indexOf(chip)}
            renderItem={(each) => (
              <ButtonSelector
                name={each.name ?? ''}
                isSelected={each === chip}
                style={style}
                onPress={() => (each === all ? choose(tab.id, 0) : choose(each.id, 1))}
              />
            )}
          />
        </Container>
      )}
    </Container>
  );
}

interface ChoiceProps {
  name: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Names come from data, so `raw` shows them without translation.
 */
const label = { raw: true, capitalize: true, fontSize: 'md', lineHeight: 19 } as const;

/**
 * The bottom border is 2 wide in both states and merely transparent when not selected, so the text
 * doesn't move on selection.
 */
const Tab = ({ name, isSelected, onPress }: ChoiceProps) => (
  <Touchable
    accessibilityRole="tab"
    accessibilityLabel={name}
    aria-selected={isSelected}
    onPress={onPress}
    minHeight={44}
    px="t2"
    justifyContent="center"
    borderBottomWidth={2}
    borderColor={isSelected ? 'gray.800' : 'transparent'}
  >
    <Text {...label} fontWeight={isSelected ? '600' : '400'} color={isSelected ? 'gray.800' : 'gray.600'}>
      {name}
    </Text>
  </Touchable>
);

function ButtonSelector({ name, isSelected, style, onPress }: ChoiceProps & { style: Variant }) {
  // The chosen style applies to the selected chip alone; the others use the default one.
  const { backgroundColor, color } = useTheme().components.tag.variants[isSelected ? style : 'default'];
  return (
    <Touchable accessibilityRole="radio" accessibilityLabel={name} aria-checked={isSelected} onPress={onPress} py="t1">
      <Container bg={backgroundColor} borderRadius={99} px="t4" py="t2">
        <Text {...label} fontWeight="500" color={color}>
          {name}
        </Text>
      </Container>
    </Touchable>
  );
}
