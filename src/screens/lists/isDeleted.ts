/**
 * True only for the exact string 'deleted'; a missing answer gives false.
 */
export const isDeleted = (answer?: { success?: string | null } | null) => answer?.success === 'deleted';
