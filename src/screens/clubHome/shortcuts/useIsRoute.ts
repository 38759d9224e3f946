import { useNavigation } from '@react-navigation/native';

/** Returns a function that says whether any navigator around this screen has that route. */
export function useIsRoute() {
  const navigation = useNavigation();
  return (name: string) => {
    for (let navigator = navigation; navigator; navigator = navigator.getParent()!) {
      if (navigator.getState()?.routeNames.includes(name)) return true;
    }
    return false;
  };
}
