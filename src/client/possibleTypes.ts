/**
 * The members of the schema's unions. Without them, the cache warns about every fragment that doesn't match the type of
 * a record.
 */
export const possibleTypes = {
  ActionLink: [
    'ActionExternalLink',
    'ActionExtraPage',
    'ActionInternalPage',
    'ActionSearch',
    'ActionViewCampaignSales',
    'ActionViewCombo',
    'ActionViewDepartment',
    'ActionViewFetchCustomUrl',
    'ActionViewFetchExternalUrl',
    'ActionViewFlyer',
    'ActionViewOmniCampaignSales',
    'ActionViewOrder',
    'ActionViewProduct',
    'ActionViewSales',
  ],
  CartItemChange: ['RemovedCartItemChange', 'UpdatedCartItemChange'],
  CartItemUpdate: ['PriceCartItemUpdate', 'QuantityCartItemUpdate'],
};
