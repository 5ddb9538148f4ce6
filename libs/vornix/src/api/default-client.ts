import axios from "axios";
import rateLimit from "axios-rate-limit";

/**
 * The HTTP client for distance requests to the map service, and for all retries. The limit of three
 * requests a second keeps both from flooding a server.
 */
export const defaultClient = rateLimit(axios.create(), { maxRPS: 3 });
