/*
 * Renders the department list with a search field above it and a title as its header. The exported
 * component only mounts the provider, because the list and its rows read their state through the
 * context hook and so have to be below it. Typed text goes up to the provider and comes back as a
 * list that is already filtered. A press on a row hands its id and slug to the provider, which
 * opens the department.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton } from '@/components/BackButton/BackButton';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { ImageOrNotFound } from '@/components/ImageOrNotFound/ImageOrNotFound';
import { List } from '@/components/List/List';
import { listStates } from '@/components/List/queryStates';
import { ListItem } from '@/components/ListItem/ListItem';
import { Screen } from '@/components/Screen/Screen';
import { SearchInput } from '@/components/SearchInput/SearchInput';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import type { Departments as DepartmentList } from '@/hooks/actionTarget';
import { useConnection } from '@/state/connection/ConnectionContext';
import { readingColumn } from '@/theme';
import { translate } from '@/translations';
import { FirstStore } from '../home/FirstStore';
import { DepartmentsProvider, useDepartments } from './DepartmentsProvider';

/**
 * One entry of the list, taken from the shared type after its null and undefined cases are
 * removed.
 */
type Department = NonNullable<DepartmentList>[number];

/** The store's departments, filtered by the typed text. */
export const DepartmentsScreen = () => (
  <DepartmentsProvider>
    <Departments />
  </DepartmentsProvider>
);

function Departments() {
  // What remains in `query` includes the request's own fields, such as loading and error, from
  // which listStates makes the props of the list.
  const { hasStore, departments, searchValue, handleChangeSearchValue, handleGoBack, ...query } = useDepartments();
  const { isOnline } = useConnection();
  // The offline back button is outside the screen component, so it adds the top inset itself: an
  // inset of 47 gives a padding of 55.
  const { top } = useSafeAreaInsets();

  // The list's key joins id and slug, so entries that share an id but not a slug stay apart: id 7
  // with slugs "a" and "b" gives "7-a" and "7-b". An empty list has two meanings. With a store,
  // there are no departments or none match the text; without one, FirstStore takes the place of
  // the message.
  return (
    <>
      {/* Outside the screen, whose content is hidden offline: an iPhone would have no way back. */}
      {!isOnline && (
        <Container pt={top + 8} px="t3" alignItems="flex-start" bg="white">
          <BackButton />
        </Container>
      )}
      <Screen noScroll noScrollContentPadding="t0" bgStatusBar="white">
        <Container {...readingColumn} flexDirection="row" alignItems="center" py="t3" pl="t1" pr="t5">
          <IconButton
            testID="back"
            accessibilityLabel={translate('component.button.back')}
            iconName="chevron-left"
            iconSize="3xl"
            size={44}
            onPress={handleGoBack}
          />
          <SearchInput
            testID="search"
            accessibilityLabel={translate('screen.department.search_placeholder')}
            placeholder="screen.department.search_placeholder"
            value={searchValue}
            onChangeText={handleChangeSearchValue}
            ContainerProps={{ flex: 1, bg: 'white' }}
          />
        </Container>
        <List
          {...listStates(query)}
          items={departments}
          keyExtractor={({ id, slug }) => `${id}-${slug}`}
          renderItem={(department) => <Row department={department} />}
          placeholder={<Spinner />}
          header={
            <Text role="heading" fontSize="2xl" fontWeight="600" mt="t2" mb="t5">
              screen.department.title
            </Text>
          }
          empty={
            hasStore ? (
              <Text fontSize="md" color="gray.600">
                screen.department.empty
              </Text>
            ) : (
              <FirstStore />
            )
          }
          px="t5"
          gap="t5"
        />
      </Screen>
    </>
  );
}

/**
 * Takes its handler from the context instead of a prop, so it only works below the provider.
 */
function Row({ department: { id, slug, name, avatarImage, children } }: { department: Department }) {
  const { handleSelectDepartment } = useDepartments();
  // Up to five children make the subtitle, as in "Bread, Cakes". Without children the joined text
  // is empty and becomes undefined, so the item gets no subtitle at all.
  const firstChildren = children?.slice(0, 5) ?? [];

  return (
    <ListItem
      raw
      testID={`departmentItem_${id}`}
      title={name ?? ''}
      subtitle={firstChildren.map((child) => child.name).join(', ') || undefined}
      subtitleProps={{ numberOfLines: 1 }}
      PrefixComponent={
        <Container size={50} alignItems="center" justifyContent="center" bg="white" borderRadius={25} overflow="hidden">
          <ImageOrNotFound url={avatarImage} size={50} notFoundSize={30} />
        </Container>
      }
      onPress={() => handleSelectDepartment({ id, slug })}
    />
  );
}
