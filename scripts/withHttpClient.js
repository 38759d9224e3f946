const { withMainApplication } = require('expo/config-plugins');
const replaceInTemplate = require('./replaceInTemplate');

/**
 * If a connection breaks, Android's HTTP client sends the requests on it again, even those that the back end has
 * received: an order would be placed twice. It doesn't do so if the body can only be read once, as mutations claim of
 * theirs. It asks for that after a failure only. What the app itself sends again is up to `retryLink`.
 *
 * Requests to a host share a connection. A change of network or a dead spot may leave it dead without a sign: each new
 * request would hang in it too, for up to a quarter of an hour after the network is back. An unanswered ping closes it.
 * On a slow network the response to a ping waits behind a download, which more frequent pings would break off.
 *
 * New requests leave a dead connection sooner, thanks to the app's probes: the requests to the back end without a body.
 * If one gets no response for 14 seconds, just less than `createWatchReachability` waits, the client pings at once, and
 * without a response within a second it opens a new connection for the next request.
 */
const setUp = `com.facebook.react.modules.network.OkHttpClientProvider.run {
      setOkHttpClientFactory {
        createClientBuilder()
          .pingInterval(30, java.util.concurrent.TimeUnit.SECONDS)
          .addInterceptor { chain ->
            val request = chain.request()
            val body = request.body
            when {
              body != null ->
                chain.proceed(request.newBuilder().method(request.method, SentOnceIfMutation(body)).build())
              request.url.encodedPath.endsWith("/graphql") ->
                chain.withReadTimeout(14, java.util.concurrent.TimeUnit.SECONDS).proceed(request)
              else -> chain.proceed(request)
            }
          }
          .build()
      }
    }`;
const sentOnceIfMutation = `
private class SentOnceIfMutation(private val body: okhttp3.RequestBody) : okhttp3.RequestBody() {
  override fun isOneShot() = body.isOneShot() || (contentType()?.subtype == "json" && isMutation())
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
  private fun isMutation() = okio.Buffer().also(::writeTo).readUtf8().contains("\\"query\\":\\"mutation ")
}
`;

module.exports = replaceInTemplate(withMainApplication, {
  'loadReactNative(this)': `${setUp}\n    loadReactNative(this)`,
  '\nclass MainApplication': `${sentOnceIfMutation}\nclass MainApplication`,
});
