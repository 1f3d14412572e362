/*
 * Joins the web address and the product's path with one slash, whether or not the configured
 * address ends in one.
 */
import { config } from '@/core/config';

export const starterPackUrl = `${config.WEB_URL_US.replace(/\/$/, '')}/products/lagunex-pool-starter-pack-1`;
