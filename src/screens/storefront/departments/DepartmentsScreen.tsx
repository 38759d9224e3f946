import { useState } from 'react';
import { useDepartmentsWithSubdepartmentsQuery } from '@/api';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { Image } from '@/components/Image/Image';
import { ImageNotFound } from '@/components/ImageNotFound/ImageNotFound';
import { List } from '@/components/List/List';
import { ListItem } from '@/components/ListItem/ListItem';
import { Screen } from '@/components/Screen/Screen';
import { SearchInput } from '@/components/SearchInput/SearchInput';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import type { Departments } from '@/hooks/actionTarget';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';

type Department = NonNullable<Departments>[number];

/** The store's departments, narrowed by what is typed. */
export function DepartmentsScreen() {
  const { back } = useNavigator();
  const storeId = useConsumer().favoriteStore?.id ?? '';
  const [searchValue, setSearchValue] = useState('');
  const { data, loading, error, refetch } = useDepartmentsWithSubdepartmentsQuery({
    variables: { storeId },
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const wanted = searchValue.toLowerCase();
  const departments = data?.store?.departments?.filter(({ name }) => (name ?? '').toLowerCase().includes(wanted));

  return (
    <Screen noScroll noScrollContentPadding="t0">
      <Container
        width="100%"
        maxWidth={640}
        alignSelf="center"
        flexDirection="row"
        alignItems="center"
        py="t3"
        pl="t1"
        pr="t5"
      >
        <IconButton
          testID="back"
          accessibilityLabel={translate('component.button.back')}
          iconName="chevron-left"
          iconSize="3xl"
          size={44}
          onPress={back}
        />
        <SearchInput
          testID="search"
          accessibilityLabel={translate('screen.department.search_placeholder')}
          placeholder="screen.department.search_placeholder"
          value={searchValue}
          onChangeText={setSearchValue}
          ContainerProps={{ flex: 1, bg: 'white' }}
        />
      </Container>
      <List
        items={departments}
        keyExtractor={({ id }) => id}
        renderItem={(department) => <Row department={department} />}
        loading={loading}
        placeholder={<Spinner />}
        header={
          <Text role="heading" fontSize="2xl" fontWeight="600" mt="t2" mb="t5">
            screen.department.title
          </Text>
        }
        empty={
          <Text fontSize="md" color="gray.600">
            screen.department.empty
          </Text>
        }
        failure={error && <TryAgain onPress={refetch} />}
        px="t5"
        gap="t5"
      />
    </Screen>
  );
}

function Row({ department: { id, name, avatarImage, children } }: { department: Department }) {
  const { navigate } = useNavigator();
  const [hasFailed, setHasFailed] = useState(false);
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
          {avatarImage && !hasFailed ? (
            <Image source={{ uri: avatarImage }} alt="" size={50} onError={() => setHasFailed(true)} />
          ) : (
            <ImageNotFound size={30} withLabel={false} />
          )}
        </Container>
      }
      onPress={() => navigate('search', { departmentId: id })}
    />
  );
}
