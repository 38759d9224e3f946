/*
 * Shows the bar at the bottom: a button for each tab and, at the end, "more", which opens the
 * drawer. A press on a tab goes to `onSelect`, so the navigator changes the tab, unless the tab is
 * external: then the bar itself navigates to the site's route. While the menu loads, placeholders
 * stand in for the buttons.
 */
import { CommonActions } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MenuButtonIconType } from '@/api/enums.generated';
import { Container } from '@/components/Container/Container';
import { ShimmerLoader } from '@/components/ShimmerLoader/ShimmerLoader';
import { externalSite } from '@/navigation/drawer/drawerEntries';
import { navigationRef } from '@/navigation/navigationRef';
import { useConfig } from '@/navigation/router/RouterContext';
import { readingColumn, useTheme } from '@/theme';
import { translate } from '@/translations';
import { ButtonTab } from './ButtonTab';
import type { Tab } from './tabsOf';

interface TabBarProps {
  /**
   * Without the "more" button, which the bar adds itself.
   */
  tabs: Tab[];
  /** The name of the current tab. */
  current: string;
  /**
   * Not called for external tabs, nor for "more".
   */
  onSelect: (tab: Tab) => void;
}

/**
 * Has the fields of a menu button, so it can be spread into `ButtonTab` like one. It also counts
 * as one more placeholder.
 */
const moreButton = { icon: 'bars', iconType: MenuButtonIconType.EXTERNAL, link: 'more' } as const;

/**
 * As `tabs` lacks "more", two tabs make three buttons of equal width, and three tabs make four,
 * whose widths start from their labels.
 */
export function TabBar({ tabs, current, onSelect }: TabBarProps) {
  const { menuLoading } = useConfig();
  const { colorScheme } = useTheme().components.tabMenu;
  // The bar pads this inset itself, with at least 20: an inset of 34 gives 34, and one of 0 gives
  // 20.
  const { bottom } = useSafeAreaInsets();
  // Three tabs are equal. Four share the bar by their labels, or it would cut the long ones off.
  const flexBasis = tabs.length < 3 ? 0 : 'auto';

  // An external tab never becomes the current one, so the tab beneath stays selected when the
  // shopper returns.
  const onPressTab = (tab: Tab) => {
    if (!tab.isExternal) return onSelect(tab);
    const { route, params } = externalSite(tab.button);
    navigationRef.dispatch(CommonActions.navigate(route, params));
  };
  // Doesn't select `tab_more`. The button only looks selected if that tab is the current one for
  // another reason.
  const openDrawer = () => navigationRef.dispatch({ type: 'OPEN_DRAWER' });

  return (
    <Container
      role="navigation"
      colorScheme={colorScheme}
      schemeMode="dark"
      alignItems="center"
      borderTopWidth={1}
      borderColor="gray.200"
    >
      <Container
        role="tablist"
        flexDirection="row"
        justifyContent="center"
        {...readingColumn}
        px="t1"
        minHeight={70}
        style={{ paddingBottom: Math.max(bottom, 20) }}
      >
        {menuLoading
          ? [...tabs, moreButton].map((_, index) => (
              <ShimmerLoader key={index} width={45} height={50} style={placeholder} />
            ))
          : tabs.map((tab) => (
              <ButtonTab
                key={tab.name}
                {...tab.button}
                title={tab.title}
                testID={`bottomTabButton_${tab.button.id}`}
                selected={tab.name === current}
                flexBasis={flexBasis}
                onPress={() => onPressTab(tab)}
              />
            ))}
        {!menuLoading && (
          <ButtonTab
            {...moreButton}
            title={translate('component.menu.more')}
            testID="bottomTabButton_more"
            selected={current === 'tab_more'}
            flexBasis={flexBasis}
            onPress={openDrawer}
          />
        )}
      </Container>
    </Container>
  );
}

/** With its margins as high as a tab. */
const placeholder = { flex: 1, marginHorizontal: 10, marginTop: 5, marginBottom: 12, borderRadius: 25 };
