/*
 * Loads only the company's email, phone and WhatsApp contacts, a small selection on the same
 * company field that the full settings query reads.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { CompanyContactsQuery, CompanyContactsQueryVariables } from '@/api/types.generated';

export const COMPANY_CONTACTS_QUERY: Operation<CompanyContactsQuery, CompanyContactsQueryVariables> = gql`
  query CompanyContacts {
    company {
      contactEmail
      phone
      whatsapp
    }
  }
`;

export const useCompanyContactsQuery = queryHook(COMPANY_CONTACTS_QUERY);
export const useCompanyContactsLazyQuery = lazyQueryHook(COMPANY_CONTACTS_QUERY);
