/*
 * Shows a store's details: its name, a link to the route, the buttons that select it, its contacts
 * and its office hours. The route supplies the ID, and the record comes from the cache without a
 * request from here. Address and point are derived from it on each render, and each block appears
 * only if it has something to show.
 */
import { APP_STORE_FRAGMENT } from '@/api';
import { useCachedRecord } from '@/client/useCachedRecord';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { Separator } from '@/components/Separator/Separator';
import { joinParts, streetOfStore } from '@/components/stores/storeAddress';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useNavigator } from '@/hooks/useNavigator';
import { openRoute } from '@/platform/mapApps';
import { readingColumn, useHeaderScheme } from '@/theme';
import { translate } from '@/translations';
import { hasCoordinates, toPoint } from '@/utils/geo';
import { CallToActionRow } from './CallToActionRow';
import { Contacts } from './Contacts';
import { OfficeHours } from './OfficeHours';

/** One store of the directory, read from the cache, where the map's query has put it. */
export function Details() {
  // The default keeps the ID a string for the lookup below. If no record is found, the screen
  // still renders its card and passes the undefined store on to `Contacts`.
  const { id = '' } = useNavigator<'store_details'>().params;
  const store = useCachedRecord(APP_STORE_FRAGMENT, { __typename: 'AppStore', id });
  // Street and city are joined by a dash. A store without an address gives an empty string, which
  // the condition for the route link tests for.
  const address = store?.address ? joinParts([streetOfStore(store.address), store.address.city?.name], ' - ') : '';
  // The point is optional: without coordinates, the route is opened with the address alone.
  const point = hasCoordinates(store?.coordinates) ? toPoint(store.coordinates) : undefined;
  // One of the two is enough. With a point but no address, the link shows the general route text
  // instead; with neither, it isn't rendered.
  const openExternalMap = () => openRoute({ point, address });

  // `useHeaderScheme` is a hook called within the JSX, so this return has to be reached on each
  // render: an early return for an absent store above it would change the order of hooks.
  return (
    <Screen
      backgroundColor="backgroundDefault"
      bgStatusBar={useHeaderScheme().backgroundColor}
      ScrollViewProps={{ contentContainerStyle: { paddingBottom: 20 } }}
    >
      {store?.name ? (
        <Container bg="white" px="t5" py="t6">
          <Text raw role="heading" fontSize="3xl" fontWeight="700" textAlign="center">
            {store.name}
          </Text>
        </Container>
      ) : null}
      <Container {...readingColumn} p="t4">
        <Card borderRadius={8} gap="t5">
          <Container gap="t2">
            <Text role="heading" fontSize="lg" fontWeight="600">
              screen.store_details.info_header
            </Text>
            <Separator color="gray.100" />
          </Container>
          {(point || address !== '') && (
            <Touchable
              accessibilityLabel={joinParts([translate('screen.store_details.map_route'), address], ': ')}
              flexDirection="row"
              alignItems="center"
              gap="t3"
              onPress={openExternalMap}
            >
              <Container
                size={48}
                borderRadius={24}
                borderWidth={1}
                borderColor="gray.200"
                alignItems="center"
                justifyContent="center"
              >
                <AwesomeIcon icon="store" size="xl" color="gray.600" />
              </Container>
              <Text raw flex={1} color="gray.600" textDecoration="underline">
                {address || translate('screen.store_details.map_route')}
              </Text>
            </Touchable>
          )}
          {store && <CallToActionRow store={store} />}
          <Contacts store={store} />
          {store?.officeHours && <OfficeHours hours={store.officeHours} />}
        </Card>
      </Container>
    </Screen>
  );
}
