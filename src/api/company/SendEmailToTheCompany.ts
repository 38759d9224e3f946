/*
 * Sends a message to the company, optionally with a file, through a GraphQL mutation wrapped in a
 * hook.
 */
import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type { SendEmailToTheCompanyMutation, SendEmailToTheCompanyMutationVariables } from '@/api/types.generated';

/**
 * `documentNo`, `fileName`, `fileBase64` and `typeMessage` are nullable, so a message without a
 * file is valid. The other five variables are required, and GraphQL rejects the request if one is
 * null.
 */
export const SEND_EMAIL_TO_COMPANY_MUTATION: Operation<
  SendEmailToTheCompanyMutation,
  SendEmailToTheCompanyMutationVariables
> = gql`
  mutation SendEmailToTheCompany(
    $name: String!
    $email: String!
    $subject: String!
    $message: String!
    $storeId: String!
    $documentNo: String
    $fileName: String
    $fileBase64: String
    $typeMessage: TypeMessage
  ) {
    sendEmailToTheCompany(
      name: $name
      email: $email
      subject: $subject
      message: $message
      storeId: $storeId
      documentNo: $documentNo
      fileName: $fileName
      fileBase64: $fileBase64
      typeMessage: $typeMessage
    ) {
      message
    }
  }
`;

export const useSendEmailMutation = mutationHook(SEND_EMAIL_TO_COMPANY_MUTATION, {
  carriesFile: true,
  refusal: neverRefused,
});
