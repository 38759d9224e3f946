import { CommonActions, useIsFocused, useNavigation, type NavigationState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { useProductsListLazyQuery } from '@/api';
import type { ProductsListQuery } from '@/api/types.generated';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';

const NO_CODE_TIMEOUT = 30_000;

const searchOverHome = (q: string) => (stack: NavigationState) => {
  // Reusing the key keeps the tabs mounted and lets React Navigation match the browser's history.
  const key = stack.routes.find(({ name }) => name === 'tab_menu')?.key;
  const routes = [
    { key, name: 'tab_menu', state: { routes: [{ name: 'tab_home' }] } },
    { name: 'search', params: { q } },
  ];
  return CommonActions.reset({ ...stack, index: 1, routes } as never);
};

/** Looks a code up among the store's products, and opens what it finds. */
function useLookUp() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { replace } = useNavigator();
  const { favoriteStore } = useConsumer();
  const { showSnackbar } = useSnackBar();
  // Kept after a failure, because the camera goes on reporting the code in view.
  const [code, setCode] = useState('');
  // Not cached: this short response would replace the results of a search for the same text.
  const [findProducts, { loading }] = useProductsListLazyQuery({ fetchPolicy: 'no-cache' });

  const warnOfNoCode = useEffectEvent(() => showSnackbar(translate('screen.barcode_scanner.not_found'), 'danger'));
  useEffect(() => {
    if (code || !isFocused) return;
    const timer = setTimeout(warnOfNoCode, NO_CODE_TIMEOUT);
    return () => clearTimeout(timer);
  }, [code, isFocused]);

  const lookUp = (search: string) => {
    const onError = () => showSnackbar(translate('screen.barcode_scanner.error_scan', { code: search }), 'danger');
    const onCompleted = ({ ecommerceProducts: found }: ProductsListQuery) => {
      // The shopper has opened another screen meanwhile, which must stay.
      if (!navigation.isFocused()) return setCode('');
      if (!found) return onError();
      // A scanner in a tab stays mounted, and may see the same product again after the shopper returns.
      setCode('');
      const [first] = found.products;
      if (found.records > 1) {
        // If the scanner is a tab, the stack is its parent.
        const stack = navigation.getState()?.type === 'tab' ? navigation.getParent() : navigation;
        return stack?.dispatch(searchOverHome(search));
      }
      if (first) return replace('product_details', { id: first.id });
      showSnackbar(translate('screen.barcode_scanner.not_found_scan', { code: search }), 'warning');
    };
    setCode(search);
    const variables = { page: 1, pageSize: 2, storeId: favoriteStore?.ecommerceId ?? '', search };
    void findProducts({ variables, onCompleted, onError });
  };

  return { isLookingUp: loading, onScan: (scanned: string) => scanned !== code && lookUp(scanned), onType: lookUp };
}

type Sheet = 'info' | 'manual';
type BarcodeScannerValue = ReturnType<typeof useLookUp> & { sheet?: Sheet; showSheet: (sheet?: Sheet) => void };

export const [BarcodeScannerContext, useBarcodeScanner] =
  requiredContext<BarcodeScannerValue>('BarcodeScannerProvider');

export function BarcodeScannerProvider({ children }: { children: ReactNode }) {
  const [sheet, showSheet] = useState<Sheet>();
  return <BarcodeScannerContext value={{ ...useLookUp(), sheet, showSheet }}>{children}</BarcodeScannerContext>;
}
