/** Hosts that end in `.example` are placeholders. */
export const hosts = {
  groupServices: "https://services.korvel.example",
  groupServicesDevelopment: "https://services-dev.korvel.example",
  groupContent: "https://content.korvel.example",
  brandWebStaging: "https://staging.pennafor.example",
  quarringtonWeb: "https://www.quarrington.example",
  privacyPortal: "https://privacy.korvel.example",

  gatewayTest: "https://test.gateway.example",
  gatewayIntegration: "https://int.gateway.example",
  gatewayProduction: "https://www.gateway.example",
  gatewayProductionRSA: "https://prod.gateway.example",

  googleMaps: "https://maps.googleapis.com",
  googleApis: "https://www.googleapis.com",
  facebookGraph: "https://graph.facebook.com",
  mapbox: "https://api.mapbox.com",
};
