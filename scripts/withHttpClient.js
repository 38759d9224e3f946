const { withMainApplication } = require('expo/config-plugins');

/**
 * If a connection breaks, Android's HTTP client sends the requests on it again, even those that the back end has
 * received: an order would be placed twice. It doesn't do so with a body that can only be read once. What the app itself
 * sends again is up to `retryLink`.
 *
 * Requests to a host share a connection. A change of network or a dead spot may leave it dead without a sign: each new
 * request would hang in it too, for up to a quarter of an hour after the network is back. An unanswered ping closes it.
 */
const setUp = `com.facebook.react.modules.network.OkHttpClientProvider.run {
      setOkHttpClientFactory {
        createClientBuilder()
          .pingInterval(10, java.util.concurrent.TimeUnit.SECONDS)
          .addInterceptor { chain ->
            val request = chain.request()
            chain.proceed(request.newBuilder().method(request.method, request.body?.let(::SentOnce)).build())
          }
          .build()
      }
    }`;
const sentOnce = `
private class SentOnce(private val body: okhttp3.RequestBody) : okhttp3.RequestBody() {
  override fun isOneShot() = true
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
}
`;

module.exports = (config) =>
  withMainApplication(config, (project) => {
    const application = project.modResults;
    const start = 'loadReactNative(this)';
    application.contents = application.contents.replace(start, `${setUp}\n    ${start}`) + sentOnce;
    return project;
  });
