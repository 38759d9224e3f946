import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { GET_UNITS_QUERY, UNIT_FRAGMENT } from '@/api';
import type { UnitFragment } from '@/api/types.generated';
import { gql } from '@/client/gql';
import { UNIT_QUERY } from '@/client/local/documents';
import { selectedUnitIdReactiveVar } from '@/client/local/persistedVariables';
import { useCachedQuery } from '@/client/local/useCachedQuery';
import type { Operation } from '@/client/operations';
import { useReactiveState } from './useReactiveState';

const READ_UNIT: Operation<{ readUnitById: UnitFragment | null }, { unitId: string }> = gql`
  query ReadUnitById($unitId: String!) {
    readUnitById(unitId: $unitId) @client {
      ...UnitFragment
    }
  }
  ${UNIT_FRAGMENT}
`;

/**
 * The club's unit and the function that chooses one by its `_id`. A unit that's no longer offered in the app counts as
 * none.
 */
export function useSelectedUnit() {
  const client = useApolloClient();
  const [id, setId] = useReactiveState(selectedUnitIdReactiveVar);
  const savedId = useCachedQuery(UNIT_QUERY)?.unit?._id;
  useEffect(() => {
    // The unit is read from the list of all units, so that list has to be there first.
    if (!id && savedId)
      void client.query({ query: GET_UNITS_QUERY }).then(
        // The shopper may have chosen meanwhile.
        () => selectedUnitIdReactiveVar() || setId(savedId),
        () => {},
      );
  }, [client, id, savedId, setId]);

  const unit = useCachedQuery(READ_UNIT, { variables: { unitId: id ?? '' }, skip: !id })?.readUnitById;
  return [unit?.mobile ? unit : null, setId] as const;
}
