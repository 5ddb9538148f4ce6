import axios from "axios";
import rateLimit from "axios-rate-limit";

/**
 * The HTTP client beside that of the services: it asks the map service for distances and sends
 * every call that is tried again. Three requests a second keep both from flooding a server.
 */
export const defaultClient = rateLimit(axios.create(), { maxRPS: 3 });
