/*
 * Loads the configuration that drives the app for one retailer flag: feature switches, loyalty
 * settings, sharing texts, colors and images. Everything arrives in a single nested result, so a
 * screen reads its part from there instead of sending its own query. Switches appear both as flat
 * fields at the top and as active flags inside nested objects, and the two forms must not be
 * confused.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { ConfigurationQuery, ConfigurationQueryVariables } from '@/api/types.generated';

/**
 * retailerFlagId is nullable and is also selected, so the result shows which flag it belongs to.
 * Field names mix snake_case and camelCase and have to stay exactly as the schema spells them.
 * Club and ecommerce each have an active flag for app and for web, beside the flat club_active and
 * ecommerce_active. Colors exist at three levels: a basic set of four under assets, then fuller
 * sets under app and web; splash and authScreenConfig exist only for app. Sharing is always
 * requested with interpolated set to true.
 */
export const CONFIGURATION_QUERY: Operation<ConfigurationQuery, ConfigurationQueryVariables> = gql`
  query Configuration($retailerFlagId: String) {
    configuration(retailerFlagId: $retailerFlagId) {
      retailerFlagId
      disable_register_with_cnpj
      accountId
      webview
      banner
      screen_components
      enable_nearest_store_sheet
      enable_link_share
      consumer_activation_after_sign_up
      contacts {
        phones
        emails
      }
      points {
        end_date
        rate
        duration {
          scale
          amount
        }
      }
      cashback {
        end_date
        observation
      }
      login_configuration {
        accepts_legal_person
      }
      sharing(interpolated: true) {
        list {
          header
          footer
        }
      }
      club {
        app {
          active
        }
        web {
          active
        }
      }
      ecommerce {
        app {
          active
        }
        web {
          active
        }
      }
      club_active
      ecommerce_active
      consumerApp {
        startWithRetailerFlagSelector
        assets {
          colors {
            primary
            primaryText
            secondary
            secondaryText
          }
          app {
            alternativeFont
            colors {
              primary
              primaryText
              primaryDark
              primaryTextDark
              primaryLight
              primaryTextLight
              secondary
              secondaryText
              secondaryDark
              secondaryTextDark
              secondaryLight
              secondaryTextLight
              splash
              composition {
                components {
                  name
                  value
                }
                general
              }
              authScreenConfig {
                textColor
                backgroundImage
              }
            }
            images {
              masterIconNavbar
              iconNavbar
              roundedLogoImage
            }
          }
          web {
            colors {
              primary
              primaryText
              primaryDark
              primaryTextDark
              primaryLight
              primaryTextLight
              secondary
              secondaryText
              secondaryDark
              secondaryTextDark
              secondaryLight
              secondaryTextLight
              composition {
                components {
                  name
                  value
                }
                general
              }
            }
          }
        }
      }
      modules {
        points {
          active
        }
        cashback {
          active
        }
        advanced_discounts {
          active
        }
        cashback_percentage {
          active
        }
      }
      app_update_type
      enable_login_with_google
      enable_bottom_menu_icon
      enable_colorful_register_screen
      enable_expanded_banner
      enable_expanded_logo_home
      enable_header_gradient
      store_links {
        app_store
        play_store
      }
    }
  }
`;

export const useConfigurationQuery = queryHook(CONFIGURATION_QUERY);
