import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * When a connection breaks before the response, the phone's HTTP client resends the request by itself, and the
 * backend might process it twice. Requests with an `Idempotency-Key` are therefore sent only once.
 */
object SendOnce : Interceptor {
  fun install(context: Context) {
    val stored = OkHttpClientProvider.createClientBuilder(context).build().cache
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .cache(stored)
        .addInterceptor(this)
        .addNetworkInterceptor(StoreOwnAnswers)
        .build()
    }
  }

  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body
    if (body == null || request.header("Idempotency-Key") == null) return chain.proceed(request)
    return chain.proceed(request.newBuilder().method(request.method, OneShot(body)).build())
  }

  private class OneShot(private val content: RequestBody) : RequestBody() {
    override fun isOneShot() = true

    override fun contentType() = content.contentType()

    override fun contentLength() = content.contentLength()

    override fun writeTo(sink: BufferedSink) = content.writeTo(sink)
  }
}

/** Caches only responses to API requests, since private pictures and contracts use the same client. */
private object StoreOwnAnswers : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val answer = chain.proceed(chain.request())
    if (chain.request().header("app") != null) return answer
    return answer.newBuilder().header("Cache-Control", "no-store").build()
  }
}
